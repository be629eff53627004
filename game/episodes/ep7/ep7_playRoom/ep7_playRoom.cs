namespace Lantern.Rooms;

/// <summary>The inside of the mill: a mechanical puppet theatre, its lever, and the lord for an audience.</summary>
public sealed class ep7_playRoom : VillageRoom
{
    protected override void Build()
    {
        Mood = Moods.Plush;
        Backlight(1050, 400, 1300);
        Floor();
        ServiceDoor<ep7_millExt>(170);
        Theatre();
        Bystander(1520, 800, Regulars.Lord, Facing.Left).Talks("ACT_LORD_PLAYROOM", "ep7_lord_playroom", new ep7_playRoom_actor_lord_Component());
        Point(0, 0, "PlayerTint").With(new CharacterTint { CharacterName = "Zizuvuraz" }).NotSaved();

        // the steps to the back are barred until the theatre runs
        Stand(1760, Curtained(), "DOOR_PLAYROOM_PLAYROOMBACK").Hidden().UsedFrom(1740, 740).LeadsTo<ep7_playRoomBack>().StandsOpen();
        var stairs = Obstacle("OBSTACLE_STAIRS", "1660,640 1860,640 1860,680 1660,680");
        var pull = new ep7_playRoom_lever_react_Component
        {
            StairsObstacle = stairs,
            Zizuvuraz_reposition = Point(560, 730),
            Waypoint_to_center = Point(900, 790),
            WalkDelay = 2,
        };
        At(440, 710, Ep7Village.Lever(pulled: false), "INT_LEVER_PLAYROOM").UsedFrom(560, 730).Hotspot(pull);
        At(440, 710, Ep7Village.Lever(pulled: true), "INT_LEVER2_PLAYROOM").Hidden().Hotspot();
        Double(560, 730, Regulars.Zizuvuraz, "GFX_ZIZUVURAZ_LEVER", Facing.Left, new Move("pullLever", 1.6f, Pose.Idle, Pose.Reach, Pose.Pick, Pose.Idle));
        Runs(new ep7_room_playRoom_Component { SpawnPoints = Spawns, StairsObstacle = stairs });
    }

    // the start lasts until all four sounds have come in, six seconds after the pull
    void Theatre()
    {
        var (dark, lit) = (Ep7Village.Booth(lit: false), Ep7Village.Booth(lit: true));
        Stand(1050, dark, "PlayRoomActivation")
            .States(("Playroom-off", dark), ("Playroom-loop", lit))
            .State("activate-playroom", 4, dark, lit, dark, lit, lit)
            .Loops("Playroom-loop", 1.6f, lit, Ep7Village.Booth(true, 1), lit, Ep7Village.Booth(true, -1));
        Spot("760,500 1340,500 1340,640 760,640").Hotspot("INT_PUPPET_THEATRE");
        Hang(870, 460, Items.Doll(), "INT_DECO_LEFT_DOLL").Hidden().Hotspot();
        Hang(1230, 460, Items.Doll(), "INT_DECO_RIGHT_DOLL").Hidden().Hotspot();
        Hang(1050, 410, Items.Lantern(), "INT_DECO_LAMP").Hidden().Hotspot();
        Hang(1050, 200, FlyingCrow(), "INT_DECO_HANGING_STUFF").Hidden().Hotspot();
    }
}
