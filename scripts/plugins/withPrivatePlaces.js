const { addToAndroidLaunch, addToIosLaunch } = require('./addToNative');

/** The agent of iPhones changes the addresses that it notes by rules, if it is told before it starts. */
const IOS = `
    let setRules = NSSelectorFromString("setURLRegexRules:")
    if let agent = objc_getClass("NewRelic") as? NSObject, agent.responds(to: setRules) {
      _ = agent.perform(setRules, with: ["mapbox\\\\.places/.*": "mapbox.places/"])
    }
`;

/**
 * On Android the performance agent has no such rules. It reports the address of the answer's request, or, without an
 * answer, the address that the app has asked for. The first interceptor therefore shortens the address, which the second
 * one completes again below the agent, and turns a failure into an empty answer. Its timeouts end before the app itself
 * cancels a request, since OkHttp drops the answer to a cancelled one. `noStore` keeps the cache, which would take all
 * places for the same address, out of this.
 */
const ANDROID = `
    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder(
      com.facebook.react.modules.network.CustomClientBuilder { client ->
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
      }
    )
`;

/** The path of a geocoding request holds what people type into the place search, which the performance agent must not learn. */
module.exports = (config) => addToAndroidLaunch(addToIosLaunch(config, IOS), ANDROID);
