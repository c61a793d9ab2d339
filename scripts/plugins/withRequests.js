const { addToAndroidLaunch, addToIosLaunch } = require('./addToNative');

/** The iOS agent can shorten the URLs that it records. The rules must be set before it starts. */
const IOS = `
    let setRules = NSSelectorFromString("setURLRegexRules:")
    if let agent = objc_getClass("NewRelic") as? NSObject, agent.responds(to: setRules) {
      _ = agent.perform(setRules, with: ["mapbox\\\\.places/.*": "mapbox.places/"])
    }
`;

/**
 * When a reused connection breaks, OkHttp sends the request again, although the server may have carried it out. It does
 * not repeat a body that can be written only once: the request then fails, and the app checks what has arrived.
 */
const SEND_ONCE = `
        client.addInterceptor(okhttp3.Interceptor { chain ->
          val request = chain.request()
          val body = request.body
          if (body == null) {
            chain.proceed(request)
          } else {
            val bodyToSendOnce = object : okhttp3.RequestBody() {
              override fun contentType() = body.contentType()
              override fun contentLength() = body.contentLength()
              override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
              override fun isOneShot() = true
            }
            chain.proceed(request.newBuilder().method(request.method, bodyToSendOnce).build())
          }
        })
`;

/**
 * The Android agent has no such rules. It records the URL of the response's request, or of the original request if
 * there is no response. So the first interceptor shortens the URL, and answers failures with an empty response. The
 * second one, which runs below the agent, restores the URL.
 *
 * The timeouts are shorter than the app's own: OkHttp drops the response to a cancelled request. `noStore` turns off
 * the HTTP cache, in which all places would have the same URL.
 */
const HIDE_PLACES = `
        client.addInterceptor(okhttp3.Interceptor { chain ->
          val request = chain.request()
          val url = request.url
          val place = url.encodedPath.indexOf("mapbox.places/")
          if (place < 0) {
            chain.proceed(request)
          } else {
            val shortened = request.newBuilder()
              .url(url.newBuilder().encodedPath(url.encodedPath.substring(0, place)).build())
              .tag(okhttp3.HttpUrl::class.java, url)
              .cacheControl(okhttp3.CacheControl.Builder().noStore().build())
              .build()
            try {
              chain
                .withConnectTimeout(10, java.util.concurrent.TimeUnit.SECONDS)
                .withReadTimeout(10, java.util.concurrent.TimeUnit.SECONDS)
                .proceed(shortened)
            } catch (error: java.io.IOException) {
              okhttp3.Response.Builder()
                .request(shortened)
                .protocol(okhttp3.Protocol.HTTP_1_1)
                .code(504)
                .message("No answer")
                .body(okhttp3.ResponseBody.create(null, "{}"))
                .build()
            }
          }
        })
        client.addNetworkInterceptor(okhttp3.Interceptor { chain ->
          val request = chain.request()
          val url = request.tag(okhttp3.HttpUrl::class.java)
          chain.proceed(if (url == null) request else request.newBuilder().url(url).build())
        })
`;

/**
 * Sets the builder of HTTP clients. React Native accepts only one, and calls it for each request.
 *
 * Mobile networks drop silent connections without telling the phone. All requests would wait on such a connection when
 * the app returns, also repeated ones. So the first request after a silent minute opens a new connection.
 *
 * With `pingInterval`, OkHttp also closes a connection in use that does not answer. The interval must be long: on a slow
 * network, the ping waits behind the photos that are being uploaded, and OkHttp would end the upload.
 */
const configureRequests = (interceptors) => `
    val connections = okhttp3.ConnectionPool()
    var lastRequest = 0L
    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder(
      com.facebook.react.modules.network.CustomClientBuilder { client ->
        val now = android.os.SystemClock.elapsedRealtime()
        if (now - lastRequest > 60_000) connections.evictAll()
        lastRequest = now
        client.connectionPool(connections)
        client.pingInterval(30, java.util.concurrent.TimeUnit.SECONDS)${interceptors}      }
    )
`;

/**
 * Keeps Android from repeating requests that change something. With `isMonitored`, hides the texts of place searches
 * from the performance agent: they are part of the request's path.
 */
module.exports = (config, { isMonitored }) =>
  isMonitored
    ? addToAndroidLaunch(addToIosLaunch(config, IOS), configureRequests(SEND_ONCE + HIDE_PLACES))
    : addToAndroidLaunch(config, configureRequests(SEND_ONCE));
