namespace Lantern.Rooms;

/// <summary>A room after the stage. Nothing is saved, so that continuing the episode leads to the choice again.</summary>
public abstract class LastRoom : Ep8Film
{
    protected override bool SavesOnExit => false;
}
