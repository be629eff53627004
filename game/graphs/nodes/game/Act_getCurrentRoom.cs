namespace Lantern.Graphs;

/// <summary>The scene that is loaded now, as the build spells it.</summary>
[Palette("_QEV/Scene", "SCN0 Get Current Room")]
public sealed class Act_getCurrentRoom : GraphLogic
{
    public bool Out => true;

    public void In(out string CurrentRoom) => CurrentRoom = World.Current.ActiveScene;
}
