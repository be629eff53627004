namespace Lantern.Rooms;

/// <summary>A room that is watched or read, and has no use for the bag.</summary>
public abstract class Ep8Film : RoomScene
{
    protected override bool HasInventory => false;

    /// <summary>A whole picture above a dark strip for the words. Later ones lie over earlier ones.</summary>
    protected ObjectBuilder Plate(string name, Mood mood, Cut subject, float size = 1.5f) =>
        PictureGroup(name, () =>
            {
                Mood = mood;
                Mass(.7f, "0,0 1920,0 1920,800 0,800", low: .4f);
                Paste(960, 800, subject, .04f, size);
                Mass(.02f, "0,800 1920,800 1920,1080 0,1080");
            })
            .NotSaved();
}
