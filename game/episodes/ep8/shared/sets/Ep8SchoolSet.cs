namespace Lantern.Rooms;

/// <summary>The schoolroom: one gabled flat in the dark, where the moon points at a desk. Behind the glass the desks stand on the ceiling.</summary>
public abstract class Ep8SchoolSet : Ep8SeaSet
{
    /// <summary>The mirror is on the right, so that behind it he finds it on the left.</summary>
    protected (ObjectBuilder Front, ObjectBuilder Yard, ObjectBuilder Board, ObjectBuilder Mirror) Set(string mirror)
    {
        Night(Ep8SeaMoods.Slate, 1330, 420, stars: 0);
        Mass(BehindGlass ? .3f : .05f, "-9,-9 1929,-9 1929,700 -9,700", low: BehindGlass ? .5f : .3f);
        Paste(1800, 700, Ep8Rigging.PinRail(4), BehindGlass ? .16f : .4f);
        Paste(1560, 700, Ep8Rigging.Brace(), .4f);
        Mass(.95f, "322,700 322,186 950,-24 1570,186 1570,700");
        Mass(BehindGlass ? .95f : .5f, "330,700 330,192 950,-14 1560,192 1560,700", low: .78f, Cover.Plaster);
        Mass(.5f, "330,700 330,590 1560,590 1560,700", low: .6f, Cover.Planks);
        Boards();
        Murk(1150, 480, 1500, BehindGlass ? .45f : .8f);
        Paste(1400, 520, Ep8SeaSchool.Window(), .08f, .8f);
        Ray("1340,210 1460,210 1520,790 1090,790", .5f, .4f);
        Gleam(1320, 670, 460, 260, .8f);
        Desks();
        var front = BehindGlass ? new Cut().Box(-100, 0, 200, 376).Put(Ep8Rigging.FlatBack(170, 360).Darker(-.25f)) : Curtained(200, 380);
        return (
            Piece(160, 704, front).UsedFrom(170, 730),
            Piece(460, 702, DoorAjar(160, 340)).UsedFrom(460, 726),
            Piece(900, BehindGlass ? 560 : 490, Ep8SeaSchool.Blackboard()).UsedFrom(900, 790),
            Piece(1740, 716, Ep8Sea.Glass(), mirror).UsedFrom(1510, 726).Hidden()
        );
    }

    void Desks()
    {
        if (BehindGlass)
        {
            Paste(960, 20, Ep8Rigging.Batten(1500), .04f);
            for (var i = 0; i < 7; i++)
                Paste(330 + i * 200, 24, Ep8Sea.Upended(SchoolDesk()), .04f);
            return;
        }
        for (var i = 0; i < 3; i++)
            Paste(640 + i * 160, 706, SchoolDesk(), .16f, .74f);
        Paste(1310, 724, Ep8SeaSchool.Desk(), .04f, .85f);
        Paste(130, 0, Ep8Rigging.Sandbag(130), .36f);
    }
}
