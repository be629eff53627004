namespace Lantern.Tests;

/// <summary>A table of cases, each under the words that tell it from the others in a test's report.</summary>
sealed class Cases<T> : Dictionary<string, T>
{
    public TheoryData<string> Names => [.. Keys];
}
