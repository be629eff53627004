namespace Lantern.Rooms;

/// <summary>Where the episode begins and ends.</summary>
public abstract class ZavavirsAttic : RoomScene
{
    /// <summary>The middle of the round window.</summary>
    protected const float WindowX = 960;
    protected const float WindowY = 392;

    /// <summary>The upper side of the beam.</summary>
    protected const float Perch = 166;

    /// <summary>The line of the floor above which the lantern hangs.</summary>
    protected const float UnderLantern = 690;

    protected static Cut HangingLantern => Rope(116).Put(Items.Lantern(), 0, -262, 1.3f);

    /// <returns>The beam.</returns>
    protected ObjectBuilder Rafters(Mood mood)
    {
        Mood = mood;
        Backlight(WindowX, WindowY, 1050, .8f);
        Floor();
        Wall(Cover.Planks);
        NestedFrames("310,615 310,420 960,-70 1610,420 1610,615");
        Shaft("850,480 1070,480 1330,960 700,960", .16f);
        At(430, 647, DressForm());
        At(1330, 640, Trunk(240, 110));
        At(1520, 668, Covered(260, 210));
        Front(1700, 1110, Trunk(420, 190));
        Front(150, 1120, Crate(330));
        Front(250, 0, Cobweb(260));
        return Hang(960, 216, Beam(2300, 70));
    }

    /// <summary>Cut letters before everything; a graph shows them.</summary>
    protected void Title(string words, float y) => Hang(960, y, Lettering(words, 200), "Title").Tone(0).OverAll().Hidden().NotSaved();
}
