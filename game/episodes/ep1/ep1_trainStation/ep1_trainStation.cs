namespace Lantern.Rooms;

/// <summary>A platform in the fog, with one lamp and one passenger.</summary>
partial class ep1_trainStation
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Haze = .2f;
        Lit(760, 300, 1200, .8f);
        Moon(1420, 160, 54);
        Clouds(190, .74f, 3);
        Hill(.60f, "0,430 ~380,370 ~900,440 ~1400,360 1920,430");
        Hang(1560, 520, Tree(520, 4)).Tone(.50f);
        Hang(300, 520, Tree(430, 9)).Tone(.52f);
        Fog(330, 600, .8f);
        Hang(560, 600, Train()).Tone(.26f);
        Fog(470, 640, .75f, 3);
        Floor(Ground.Slabs);
        Wet();

        Stand(1660, StationSign());
        At(1330, 668, Bench(320));
        At(960, 690, StreetLamp(520));
        At(1540, 690, Trunk(150, 76));
        At(1552, 691, Trunk(110, 50).Raised(124)).Flat();
        At(240, 690, StreetLamp(520));

        Front(1840, 1130, StreetLamp(1000)).Size(1.2f);
        Front(120, 1110, Crate(300)).Size(1.2f);
        Spawn<ep1_varazaHouse>(760, 780);
        Plays(new ep1_room_trainStation_Component { Spawnpoints = Spawns, wp1 = Point(1700, 790) });
    }
}
