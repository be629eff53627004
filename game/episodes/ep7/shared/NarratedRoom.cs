namespace Lantern.Rooms;

/// <summary>A room of the prologue, in which the doctor tells and carries nothing.</summary>
public abstract class NarratedRoom : RoomScene
{
    protected override bool HasInventory => false;

    protected ObjectBuilder Narration(float x, float y, string name)
    {
        var words = ViewText(x, y, 46, name).NotSaved().Fades("FadeIn", .8f, 0, 1).Fades("FadeOut", .6f, 1, 0);
        words.Object.Get<FloatingText>()!.Width = 1300;
        return words;
    }

    /// <summary>A black card that goes from one opacity to another.</summary>
    protected ObjectBuilder Matte(string name, float from, float to) => Card(name, new Cut()).NotSaved().Fades("FadeOut", 1.5f, from, to);
}
