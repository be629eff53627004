namespace Lantern.Rooms;

/// <summary>The room behind the cellar, with the chalk eye on its wall: on the night of the oath, and tonight.</summary>
public abstract class Ep2OathRoom : Ep2CandlelitRoom
{
    protected const float Foot = 700;
    protected const float EyeX = 1080;
    protected const float EyeY = 260;

    protected const string Dome = "210,700 220,440 ~340,170 ~640,10 ~1040,-40 ~1420,10 ~1660,170 1740,440 1750,700";

    protected override bool HasInventory => false;

    /// <summary>One round wall, dark above for the chalk and pale below for the people.</summary>
    protected void Apse()
    {
        Depth(back: Foot, far: .72f, near: .88f, vanishing: EyeX, tone: .08f);
        Backlight(EyeX, 640, 900, .04f);
        LightApse(.04f, .74f);

        // people wait unseen beyond both edges of the picture
        Walk = "-300,712 2220,712 2220,835 -300,835";
    }

    protected void LightApse(float top, float low)
    {
        Mass(top, Dome, low, Cover.Stone);
        Paving(Ground.Slabs, "210,700 1750,700 1990,900 1990,1089 -70,1089 -70,900", low, .2f);
    }
}
