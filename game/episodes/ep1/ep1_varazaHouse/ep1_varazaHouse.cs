namespace Lantern.Rooms;

/// <summary>The inspector's rooms, on a wet evening.</summary>
public sealed class ep1_varazaHouse : RoomScene
{
    public override IReadOnlyList<CharacterTemplate> Cast => [Ep1Cast.reader];

    protected override void Build()
    {
        Mood = Moods.Ember;
        Backlight(480, 470, 1250, .8f);
        Floor();
        Wall(Cover.Paper, 150);
        Stand(420, Fireplace()).Size(1.2f);
        Hang(420, 240, Landscape(210, 4));
        Hang(1000, 480, SashWindow(230, 380));
        Hang(846, 170, Curtain(100, 480));
        Hang(1154, 170, Curtain(100, 480)).Flip();
        Hang(1000, 160, Valance(430, 60, 3));
        Stand(1330, Bookcase(230, 430, 3));
        Stand(1660, PanelDoor());
        NestedFrames("90,615 90,70 1830,70 1830,615", 3, 1.5f, .34f);
        Rug(820, 760, 760, 120);
        At(720, 650, Armchair());
        At(1800, 660, CoatStand());
        var desk = At(1400, 690, Desk(300));
        desk.On(90, TableLamp());
        desk.On(-80, Books(3));
        desk.On(10, Items.Letter().Sized(.4f));
        Front(1860, 1160, Armchair()).Size(1.7f).Flip();

        Always(
            1,
            Stand(420, Blaze()).Size(1.2f).Cue.Cycles(8, [.. Enumerable.Range(1, 8).Select(Blaze)]),
            Hang(1000, 480, Rain(230, 380)).Cue.Cycles(10, [.. Enumerable.Range(0, 5).Select(seed => Rain(230, 380, seed))])
        );

        // all pages but the last; and somebody on the sill has seen it
        var flare = Stand(420, Blaze(3)).Size(1.7f).Cue.Seen(1.2f, 2.4f).Cycles(8, Blaze(3), Blaze(5), Blaze(8));
        During("ThrowLetter", 4, [flare, .. Enumerable.Range(0, 3).Select(Burnt)]);
        During("HandsWaistLeft", 3600, new Flock(this).Lands(1.3f, (.2f, 1050, 290), (1, 1046, 478)));

        Spawn<ep1_opening>(1180, 790);
        Runs(
            new ep1_varazaHouse_Component
            {
                Spawnpoints = Spawns,
                wp_window = Point(890, 700),
                wp_fireplace = Point(620, 720),
                wp_door = Point(1660, 670),
            }
        );
    }

    Cue Burnt(int page) =>
        Hang(500, 450, Items.Page())
            .Tone(0)
            .Cue.Seen(.55f, 1.4f + page * .15f, .1f)
            .Goes((.55f, 510, 510), (.9f, 470 - page * 16, 490 - page * 16), (1.3f + page * .15f, 430 - page * 12, 570))
            .Turns(time => time * (160 + page * 110));
}
