namespace Lantern.Rooms;

/// <summary>Vezir's room, whose broken window he boards up with four planks.</summary>
public sealed class ep5_coldOpen : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Dust;
        Backlight(960, 300, 1000);
        Floor();
        Wall(Cover.Paper);
        Hang(960, 520, SashWindow(520, 420));
        Stand(1660, PanelDoor(), "DOOR_COLDOPEN").AudibleWithin().With(new ep5_coldOpening_knock_door_events_Component());
        At(330, 690, Chair());
        for (var plank = 0; plank < 4; plank++)
            Plank(plank);
        BlackSheet("COLDOPENING_LIGHTCONTROL", clear: true)
            .Fades("Opacity_1", .1f, 0, .15f)
            .Fades("Opacity_2", .1f, .15f, .3f)
            .Fades("Opacity_3", .1f, .3f, .45f)
            .Fades("Opacity_4", .1f, .45f, .8f)
            .With(new ObjectStates { States = ["IdleOut", "Opacity_1", "Opacity_2", "Opacity_3", "Opacity_4"] });
        Spawn<ep5_startoptions>(480, 740);
        Runs(new ep5_room_coldOpening_Component { Spawn_Points = Spawns });
    }

    void Plank(int number)
    {
        var (height, board) = (510 - number * 66, new Cut().Box(-290, 0, 580, 76));
        var nailing = new ep5_coldOpening_int_plank_Component
        {
            SHADE_WITH_HOLES_TO_QUIT = Hang(960, height, new Cut().Sky.Box(-240, 20, 480, 12), $"gap_{number}").NotSaved(),
            SHADE_WITHOUT_HOLES_TO_PUT = Hang(960, height + 12, new Cut().Deep.Box(-260, 0, 520, 100), $"shade_{number}").Hidden().NotSaved(),
            PLANK_BOARDUP_IN_WALL = Hang(960, height, board, $"nailed_{number}").Hidden().NotSaved(),
            PLANK_TO_QUIT_FROM_FLOOR = At(
                    620 + number * 250,
                    700 + number % 2 * 80,
                    new Cut().Lift.Shape("-110,0 90,0 110,34 -90,34"),
                    $"INT_PLANK_{number + 1}"
                )
                .Flat()
                .NotSaved(),
        };
        Things[^1].Hotspot(nailing);
    }
}
