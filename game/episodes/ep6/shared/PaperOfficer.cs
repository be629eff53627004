namespace Lantern.Rooms;

/// <summary>One of the four who hang in the study: a man or a bird, and on the closer look the same.</summary>
public static class PaperOfficer
{
    /// <param name="number">From 1.</param>
    public static ObjectBuilder ShowsOfficer(this ObjectBuilder picture, int number, Cut man, Cut bird)
    {
        picture.States(("SideA", man), ("SideB", bird), ("TurningToA", man), ("TurningToB", bird)).SharesSavedState();
        picture.Object.Get<ObjectStates>()!.DefaultState = number == 1 ? 0 : 1;
        return picture;
    }
}
