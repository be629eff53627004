namespace Lantern.Rooms;

/// <summary>The dark corridor of the lodgers: four doors, and behind the one without a knob a gramophone.</summary>
public sealed class ep3_firstFloorCorridor : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Night;
        Width = 2400;
        Backlight(1000, 330, 1700, .8f);
        Floor();
        Wall(Cover.Trellis, 150);

        Stand(220, Archway()).LeadsTo<ep3_hall>().StandsOpen();
        Doorway<ep3_violinistRoom>(620);
        Hang(860, 400, Clippings().Sized(.6f)).Hotspot("INT_CORRIDOR_RULES");
        Doorway<ep3_oldLadyRoom>(1120);

        Doorway<ep3_bathroom>(1620, new ep3_firstFloorCorridor_door_firstFloorCorridor_bathroom_locked_Component())
            .AcceptsItems("CMB_DOOR_FIRSTFLOORCORRIDOR_BATHROOM", ("INV_WARDROBEKEY", "KEY_WITH_BATHROOM_DOOR"), ("INV_GLOVES", "GLOVES_WITH_BATHROOM_DOOR"));
        Stand(1620, Ep3House.KnoblessDoor(), "bathroom-door-without-doorknob");
        Point(1620, 500).AudibleWithin(1800).With(new ep3_firstFloorCorridor_door_firstFloorCorridor_bathroom_audioSource_Component());

        ServiceDoor<ep3_attic>(2140);

        LitBy(Ep3Cast.varazaLamp);
        Runs(new ep3_room_firstFloorCorridor_Component { Spawpoints = Spawns });
    }
}
