namespace Lantern.Rooms;

/// <summary>Rizadavu's sitting room by daylight: a sofa, a window, a table laid for one.</summary>
public sealed class ep5_RizadavuHouse : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Tallow;
        Backlight(1450, 340, 1100, .9f);
        Floor();
        Wall(Cover.Paper);
        Hang(1450, 480, SashWindow(220, 360));
        Stand(700, Sofa(440));
        Stand(1120, Table(220).Put(Bowl(soup: true), 0, 150));
        var (asleep, awake) = (People.Zizuvuraz.Draw(Pose.Lying).Raised(90), People.Zizuvuraz.Draw(Pose.SittingOnFloor).Raised(90));
        var sleeper = At(700, 630, asleep, "SCN_FAKE_ZIZUVURAZ")
            .Flat()
            .States(("Asleep", asleep), ("WakingUp", awake), ("Awake", awake), ("Off", new Cut()))
            .Speaks("Sleeper", Regulars.Zizuvuraz.Voice);
        Runs(
            new ep5_room_rizadavuHouse_Component
            {
                RizadavuSP = Point(1100, 700),
                ZizuvurazSP = Point(720, 680),
                ZizuvurazWP1 = Point(860, 720),
            },
            new ep5_rizadavuhouse_dialog_events_Component
            {
                RizadavuWindowWP = Point(1420, 670),
                RizadavuSofaWP = Point(1060, 700),
                RizadavuLeft = Point(340, 720),
                SofaLookAt = sleeper,
                ZizuvurazAwayWP = Point(1320, 720),
                WindowLookAt = Point(1450, 400),
            }
        );
    }
}
