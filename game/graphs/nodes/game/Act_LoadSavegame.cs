namespace Lantern.Graphs;

/// <summary>Reads what was saved, and loads no room.</summary>
[Palette("_QEV/Game", "GAM0 Load Savegame")]
public sealed class Act_LoadSavegame : GraphLogic
{
    public bool Out => true;

    public void In() => GameManager.Instance.LoadSavegame();
}
