namespace Lantern.Graphs;

/// <summary>Arms the room's chase area, if this is where the dragon waits.</summary>
public sealed class ep7_dragon_activate_trigger : Graph
{
    public void In()
    {
        if (FlagBoolCheck("DRAGON_EVENTS") && FlagStringCheck("DRAGON_LOCATION", CurrentRoom))
            EnableObject("trg_dragon_" + CurrentRoom);
    }
}
