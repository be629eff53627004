/*
 * Serves pages over HTTP on the loopback address for tests that need a web server. The constructor
 * picks a port, starts listening and sets off the answering loop, which runs beside the test until
 * Dispose closes the listener. Tests put texts into Pages and build their URLs from Address.
 */
using System.Net;
using System.Text;

namespace Lantern.Tests;

/// <summary>Answers on this machine only, with what a test has put there.</summary>
sealed class Server : IDisposable
{
    readonly HttpListener listener = new();

    public Server()
    {
        while (true)
        {
            // The port lies between 20000 and 59999, as the upper bound is excluded.
            Address = $"http://127.0.0.1:{Random.Shared.Next(20000, 60000)}";
            listener.Prefixes.Clear();
            // A listener prefix has to end in a slash. Address leaves it off, so that a path such
            // as "/page" can be appended.
            listener.Prefixes.Add(Address + "/");
            try
            {
                listener.Start();
                break;
            }
            catch (HttpListenerException)
            {
                // somebody else is there
            }
        }
        // The task is not awaited. Closing the listener makes the pending wait for a request
        // throw, which ends the loop in a task that nobody observes.
        _ = Answer();
    }

    public string Address { get; }
    public Dictionary<string, string> Pages { get; } = [];

    public void Dispose() => listener.Close();

    async Task Answer()
    {
        while (listener.IsListening)
        {
            var asked = await listener.GetContextAsync();
            // Keys of Pages start with a slash and have no query, as AbsolutePath gives them. An
            // unknown path gets status 404 and no body.
            var isThere = Pages.TryGetValue(asked.Request.Url!.AbsolutePath, out var page);
            asked.Response.StatusCode = isThere ? 200 : 404;
            asked.Response.Close(Encoding.UTF8.GetBytes(page ?? ""), willBlock: false);
        }
    }
}
