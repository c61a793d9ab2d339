const { addToAndroidLaunch, addToIosLaunch } = require('./addToNative');

/** The agent of iPhones changes the addresses that it notes by rules, if it is told before it starts. */
const IOS = `
    let setRules = NSSelectorFromString("setURLRegexRules:")
    if let agent = objc_getClass("NewRelic") as? NSObject, agent.responds(to: setRules) {
      _ = agent.perform(setRules, with: ["mapbox\\\\.places/.*": "mapbox.places/"])
    }
`;

/**
 * The agent of Android has no such rules. It notes the address of a request as it stands between the client's own
 * interceptors and the network's: there, it lacks its end. The cache must not take all such requests for one.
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
            chain.proceed(
              request.newBuilder()
                .url(url.newBuilder().encodedPath(url.encodedPath.substring(0, place)).build())
                .tag(okhttp3.HttpUrl::class.java, url)
                .cacheControl(okhttp3.CacheControl.Builder().noStore().build())
                .build()
            )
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
