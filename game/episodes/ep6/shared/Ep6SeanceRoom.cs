namespace Lantern.Rooms;

/// <summary>The attic as it is before, during and after the hypnosis.</summary>
public abstract class Ep6SeanceRoom : RoomScene
{
    protected static readonly Pose Asleep = Pose.Seated with { Nod = 28 };

    protected override bool HasInventory => false;

    /// <summary>The upturned hull, rib behind rib, with its great port.</summary>
    protected void Hull(Mood mood)
    {
        Mood = mood;
        Depth(back: 680, far: .9f, near: 1.15f, tone: .1f);
        Glare = .2f;
        Backlight(960, 520, 1100, .3f);
        Mass(.46f, "380,680 ~436,434 ~646,210 960,76 ~1274,210 ~1484,434 1540,680", low: .84f, Cover.Planks);
        Paving(Ground.Boards, "380,680 1540,680 1929,860 1929,1090 -9,1090 -9,860", .6f, .3f);
        Paste(960, 290, Ep6Fittings.Port(110).Unlit(), .14f);
    }

    protected void Ribs()
    {
        foreach (var (y, size, tone) in new[] { (680, 1.12f, .24f), (750, 1.4f, .13f), (850, 1.76f, .04f) })
            Paste(960, y, Ep6Fittings.HullFrame(), tone, size);
        Murk(960, 520, 1150, .92f);
    }

    /// <summary>The doctor on a chair, facing right.</summary>
    protected ObjectBuilder Sitter(float x, float y, Pose pose)
    {
        At(x - 20, y - 2, Chair());
        return Bystander(x, y, Regulars.Zizuvuraz, Facing.Right, pose).Speaks();
    }

    protected void Friend(float x, float y, Pose pose) => Bystander(x, y, Regulars.Rizadavu, Facing.Left, pose).Speaks();
}
