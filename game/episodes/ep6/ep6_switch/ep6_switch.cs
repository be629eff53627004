namespace Lantern.Rooms;

/// <summary>A close-up: one of the four levers, before the wall of the room that it is in.</summary>
public sealed class ep6_switch : CloseUp
{
    protected override void Build()
    {
        Mood = Moods.Dust;
        Backlight(960, 400, 1300, .95f);
        Wall(Cover.Plaster);
        ObjectBuilder[] plates = [Plate(1, "I"), Plate(2, "II"), Plate(3, "III"), Plate(4, "IV")];
        ObjectBuilder[] levers = [Lever(1, startsDown: true), Lever(2, startsDown: false), Lever(3, startsDown: true), Lever(4, startsDown: false)];
        Hang(84, 740, Carvings.Arrow(), "DOOR_SWITCH_BACK").LeadsTo<ep6_closedRoom>(null, new ep6_switch_door_Component()).StandsOpen();
        Runs(
            new ep6_room_switch_Component
            {
                bg1 = plates[0],
                bg2 = plates[1],
                bg3 = plates[2],
                bg4 = plates[3],
                bt1 = levers[0],
                bt2 = levers[1],
                bt3 = levers[2],
                bt4 = levers[3],
            }
        );
    }

    ObjectBuilder Plate(int number, string numeral)
    {
        var look = new ep6_switch_inspect_Component
        {
            SWITCH = $"SWITCH_{number}_STATE",
            SENTENCE_POSE_A = "LEVER_UP",
            SENTENCE_POSE_B = "LEVER_DOWN",
            HideInventory = true,
        };
        return Hang(1500, 460, Banderole(numeral, 90), $"INT_SWITCH_PLATE_{number}").TakesTurns().Hotspot(look);
    }

    /// <summary>On its second side it points down, as its statue then looks.</summary>
    ObjectBuilder Lever(int number, bool startsDown)
    {
        var (up, level, down) = (Ep6Manor.Lever(30), Ep6Manor.Lever(80), Ep6Manor.Lever(130));
        var lever = Hang(1000, 600, startsDown ? down : up, $"GFX_SWITCH_{number}")
            .Size(1.8f)
            .States(("SideA", up), ("SideB", down), ("TurningToA", up), ("TurningToB", down))
            .State("TurningToA", .6f, down, level, up)
            .State("TurningToB", .6f, up, level, down)
            .Sounds("TurningToA", .05f, "SWITCH_TO_ACTIVE")
            .Sounds("TurningToB", .05f, "SWITCH_TO_ACTIVE");
        lever.Object.Get<ObjectStates>()!.DefaultState = startsDown ? 1 : 0;
        return Spot("620,150 1180,150 1180,780 620,780").Hotspot($"INT_SWITCH_{number}", new ep6_switch_button_Component()).Highlights(lever).TakesTurns();
    }
}
