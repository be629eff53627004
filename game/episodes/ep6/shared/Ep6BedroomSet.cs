/*
 * Paints one bedroom in two states for the scenes that derive from it. UnderSail and Becalmed each
 * lay down wall, bed hangings, deck and light, while Timbers adds the fixtures and the walking
 * area that both share. BedX and BedY tie the headboard, the tackle and whatever OnTheBed places
 * to one spot.
 */
namespace Lantern.Rooms;

/// <summary>Rururi's bedroom, by day and after the night: a boat for a bed, and a sail for its curtain.</summary>
public abstract class Ep6BedroomSet : ManorCabin
{
    protected const int BedX = 500;
    protected const int BedY = 730;

    protected void UnderSail()
    {
        Planking(.14f, .3f);
        Mass(.66f, "190,130 ~700,76 1290,-10 ~1470,300 1480,670 ~800,640 150,670 ~220,400", low: .98f);
        for (var seam = 1; seam < 10; seam++)
        {
            // Seams start 118 apart and 14 higher each time, to follow the sail's rising upper
            // edge: the first at 308,116, the last at 1252,4.
            var (x, top) = (190 + seam * 118, 130 - seam * 14);
            Shadow($"{x},{top} ~{x + 30 + seam * 7},370 {x + seam * 4},610 {x + seam * 4 + 3},610 ~{x + 33 + seam * 7},370 {x + 3},{top}", .2f);
        }
        Decking(.7f);
        Gleam(820, 480, 1100, 620, .5f, warm: true);
        Paste(150, 136, new Cut().Taper(24, 14, "0,0 ~550,60 1150,160").Repeat(12, (yard, i) => yard.Ring(70 + i * 90, 2 + i * 11, 7, 3, 20)), .04f);
    }

    protected void Becalmed()
    {
        Planking(.2f, .42f);
        Gleam(900, 420, 1500, 900, .4f);
        Mass(.7f, "~800,130 ~941,189 ~1000,330 ~941,471 ~800,530 ~659,471 ~600,330 ~659,189", low: .9f);
        Paste(800, 330, new Cut().Tone(-.26f).Shape("-190,-70 190,-70 ~141,-141 ~0,-200 ~-141,-141").Pale.Oval(50, 50, 54), .92f);
        Paste(800, 330, Ep6Cabins.Port(206), .05f);
        Decking(.54f);
        Ray("640,460 960,200 1420,800 ~1100,836 900,790", .22f, .16f);
        Gleam(1050, 780, 700, 130, .9f);
        Paste(150, 136, Ep6Berth.FurledSail(), .04f);
    }

    /// <summary>What stands in the room whoever is in it.</summary>
    protected void Timbers()
    {
        Murk(850, 430, 1350, .7f);
        Paste(40, Deck + 10, Ep6Cabins.Rib(), .03f);
        Paste(1900, Deck + 10, Ep6Cabins.Rib(), .03f).Flip();
        Paste(BedX + 282, BedY - 220, Ep6Cabins.Tackle(-40, 440), .04f);
        Paste(1240, 270, new Cut().Box(-1.5f, 0, 3, 300), .04f);
        At(BedX, BedY - 6, Ep6Berth.Headboard()).Flat().Size(1.08f);
        // Left of 860 the area begins at 764 instead of 712, which keeps walkers below the foot of
        // the bed.
        Walk = "860,716 1760,712 1760,830 300,830 300,764 860,764";
    }

    /// <summary>
    /// Uses the headboard's scale of 1.08, so a figure cut to the bed's measure still fits it.
    /// </summary>
    protected ObjectBuilder OnTheBed(Cut cut, string name = "") => At(BedX, BedY + 1, cut, name).Flat().Size(1.08f);
}
