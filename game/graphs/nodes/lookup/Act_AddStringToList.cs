namespace Lantern.Graphs;

/// <summary>A new list with the text at its end; without a list or a text, the list as it was.</summary>
[Palette("Actions/Variables/Lists/String", "Add String To List")]
public sealed class Act_AddStringToList : GraphLogic
{
    public bool Out => true;

    public void In(string? StringToAdd, IReadOnlyList<string>? StringList, out IReadOnlyList<string>? Result) =>
        Result = StringToAdd == null || StringList == null ? StringList : [.. StringList, StringToAdd];
}
