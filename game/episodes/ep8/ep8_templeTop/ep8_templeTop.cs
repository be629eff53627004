namespace Lantern.Rooms;

/// <summary>The top of the temple: the highest box of the theatre, open to the sky, where the great bird sits.</summary>
public sealed class ep8_templeTop : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Moonlight;
        Backlight(1400, 300, 1300);
        var bird = Hang(1400, 400, Ep8Stagecraft.GreatBird());
        Floor(Ground.Slabs);
        Stand(1450, Balustrade(800)).Hotspot("INT_TOP_PERCH");
        LeftEdge.LeadsTo<ep8_templeStairs>();

        // he turns to the right for the bird, which rises beyond the balustrade and comes on until it fills the view
        var comes = bird.Cue.Seen(0).Goes((0, 1500, 1000), (1.6f, 1400, 420), (4, 1000, 520)).Grows(time => 1 + 3 * Easing.Between(time, 2, 4));
        bird.State("simurg-anim", 4, [comes.Cycles(3, Ep8Stagecraft.GreatBird(), Ep8Stagecraft.GreatBird(.45f), Ep8Stagecraft.GreatBird(-.7f))]);
        var door = Stand(640, Curtained(), "DOOR_TEMPLETOP_BOX");
        door.LeadsTo<ep8_templeStairs>(null, new ep8_templeTop_door_Component { RallyPointCTS = Point(1100, 720), SimurgAnimObj = bird }).StandsOpen();
        door.AcceptsItems("CMB_TEMPLETOP_BOX", ("INV_FEATHER", "TEMPLETOP_FEATHER"));

        Blackout("black_bg").NotSaved();
        Runs(new ep8_room_templeTop_Component { SpawnPoints = Spawns });
    }
}
