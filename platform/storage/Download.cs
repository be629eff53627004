namespace Lantern.Platform;

/// <summary>An XML text from the network; a routine waits for it.</summary>
public sealed class Download : Wait
{
    const int LongestText = 32 << 20;

    static readonly HttpClient client = new() { Timeout = TimeSpan.FromSeconds(30), MaxResponseContentBufferSize = LongestText };

    readonly Task<string> answer;

    public Download(string url) => answer = Ask(url);

    /// <summary>None unless it has come whole.</summary>
    public string? Text => answer.IsCompletedSuccessfully ? answer.Result : null;

    /// <summary>None unless it has failed.</summary>
    public string? Error => answer.Exception?.InnerException?.Message ?? (answer.IsCanceled ? "No answer" : null);

    protected internal override bool IsOver => answer.IsCompleted;

    /// <summary>An address that is none fails like one that does not answer.</summary>
    static async Task<string> Ask(string url)
    {
        using var response = await client.GetAsync(url);
        response.EnsureSuccessStatusCode();
        return XmlBytes.Decode(await response.Content.ReadAsByteArrayAsync(), response.Content.Headers.ContentType?.CharSet);
    }
}
