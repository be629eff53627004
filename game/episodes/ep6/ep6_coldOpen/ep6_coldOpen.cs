namespace Lantern.Rooms;

/// <summary>Thirty years ago, under the manor: one pillar holds up the mouth of the passage that Rururi means to shut.</summary>
public sealed class ep6_coldOpen : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Cellar;
        Backlight(900, 420, 1000, .8f);
        Floor(Ground.Slabs);
        Wall(Cover.Stone);
        Stand(1600, Caverns.CaveMouth(2)).Hotspot("INT_COLDOPEN_PASSAGE");
        At(700, 680, Crate()).On(0, Sticks(), "GFX_DYNAMITE").Hotspot("INT_DYNAMITE", new ep6_coldOpen_dynamite_react_Component());
        At(1250, 660, Post(640), "GFX_PILLAR").Hotspot("INT_PILLAR", new ep6_coldOpen_dynamite_on_pillar_Component()).Hidden();
        At(1250, 662, Sticks().Raised(180), "GFX_DYNAMITE_ON_PILLAR").Flat().Hidden();
        At(960, 730, new Cut().Accent.Line(7, "-90,10 ~0,40 ~140,10 290,70"), "INT_FUSE").Flat().Hidden().Hotspot(new ep6_coldOpen_fuse_react_Component());
        Spawn<ep6_startoptions>(340, 740);
        Runs(new ep6_room_coldOpen_Component { SpawnPoint = Spawns });
    }

    static Cut Sticks() => new Cut().Repeat(3, (bundle, stick) => bundle.Accent.Box(stick * 18 - 26, 0, 16, 80, 4)).Pale.Box(-28, 34, 56, 8);
}
