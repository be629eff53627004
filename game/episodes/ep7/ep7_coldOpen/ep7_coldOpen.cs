namespace Lantern.Rooms;

/// <summary>The space under a stage, with a candle and a piece of chalk; in the dark a door shows.</summary>
public sealed class ep7_coldOpen : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Plush;
        Backlight(1300, 460, 1300, .6f);
        Floor();
        Spawn<ep7_startoptions>(380, 760);
        var lit = Stand(760, new Cut().Lift.Box(-620, 0, 1240, 600).Put(Post(600), -400).Put(Post(600), 400), "GFX_LIT_BACKGROUND");
        Stand(760, Seats(7), "candle-shadows").Hidden();
        At(700, 770, new Cut().Pale.Box(-8, 0, 16, 50), "candle").Flat();
        At(700, 771, new Cut().Flame.Oval(0, 64, 7, 14), "gfx_ep7_coldopen_darkness-candle-anim").Flat();
        At(700, 769, new Cut().Flame.Oval(0, 64, 3).Lamp(0, 64, 420), "GFX_CANDLE_LIGHT").Flat();
        var inside = Point(840, 770);
        At(960, 800, Ep7Village.Chalk(), "INT_CHALK").Flat().Hotspot(new ep7_coldopen_chalk_react_Component { RP_circle = inside });

        // he keeps to the candle's side of the room until it is out
        var blow = new ep7_coldopen_circle_react_Component
        {
            RallyPoint = inside,
            original_background = lit,
            obstacle = Obstacle("OBSTACLE_DARK", "1250,600 1300,600 1300,900 1250,900"),
            CharacterTint = Point(0, 0, "RoroTint").With(new CharacterTint { CharacterName = "Roro" }),
        };
        Group("CIRCLE", At(770, 768, Ep7Village.Circle(), "INT_CIRCLE").Flat().Within("580,660 960,660 960,815 580,815").UsedFrom(840, 770).Hotspot(blow))
            .Hidden();
        var leave = new ep7_coldOpen_door_react_Component
        {
            RallyPoint = Point(1600, 670),
            DoorObstacle = Obstacle("OBSTACLE_DOOR", "1520,640 1680,640 1680,690 1520,690"),
        };
        Group("COLDOPEN_DOOR", Stand(1600, DoorAjar(), "INT_COLDOPEN_DOOR").UsedFrom(1450, 750).Hotspot(leave)).Hidden();
        Runs(new ep7_room_coldopen_Component { SpawnPoints = Spawns });
    }
}
