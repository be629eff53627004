namespace Lantern.Rooms;

/// <summary>The inspector's rooms, on a wet evening.</summary>
partial class ep1_varazaHouse
{
    protected override void Build()
    {
        Mood = Moods.Ember;
        Lit(420, 470, 1050, .8f);
        Floor();
        Wall(Cover.Paper, 150);

        Stand(420, Fireplace());
        Hang(420, 250, Landscape(210, 4));
        Hang(960, 470, SashWindow(190, 300));
        Hang(820, 120, Curtain(120, 440));
        Hang(1100, 120, Curtain(120, 440)).Flip();
        Stand(1270, Bookcase(230, 430, 3));
        Stand(1620, PanelDoor());
        Tunnel("90,615 90,70 1830,70 1830,615", 3, 1.5f, .34f);

        Rug(820, 745, 760, 120);
        At(1090, 690, Armchair());
        var desk = At(1420, 735, Desk(320));
        desk.On(90, TableLamp());
        desk.On(-80, Books(3));
        desk.On(-10, Note());

        Front(1800, 1110, Armchair()).Size(1.9f).Flip();
        Front(70, 1100, CoatStand()).Size(1.5f);
        Spawn<ep1_opening>(1200, 790);
        Plays(
            new ep1_varazaHouse_Component
            {
                Spawnpoints = Spawns,
                wp_window = Point(950, 680),
                wp_fireplace = Point(560, 690),
                wp_door = Point(1620, 670),
            }
        );
    }
}
