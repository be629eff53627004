namespace Lantern.Graphs;

/// <summary>A new list without the first such text. A text that is not in it leaves no list at all.</summary>
[Palette("Actions/Variables/Lists/String", "Remove String From List")]
public sealed class Act_RemoveStringFromList : GraphLogic
{
    public bool Out => true;

    public void In(string? StringToRemove, IReadOnlyList<string>? StringList, out IReadOnlyList<string>? Result)
    {
        Result = StringList;
        if (StringToRemove == null || StringList == null)
            return;
        List<string> rest = [.. StringList];
        Result = rest.Remove(StringToRemove) ? rest : null;
    }
}
