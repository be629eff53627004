namespace Lantern.Words;

/// <summary>Where something is written.</summary>
public readonly record struct SourceLocation(string File, int Line)
{
    public override string ToString() => $"{File}:{Line}";
}
