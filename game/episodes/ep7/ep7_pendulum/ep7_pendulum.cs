namespace Lantern.Rooms;

/// <summary>The hypnotist's pendulum, swinging by itself.</summary>
public sealed class ep7_pendulum : NarratedRoom
{
    protected override void Build()
    {
        Mood = Moods.Tallow;
        Backlight(960, 420, 800);
        DarkBelow(780);
        var pendulum = Hang(960, 0, Pendulum());
        Always(3, pendulum.Cue.Turns(time => 16 * MathF.Sin(time * MathF.Tau / 3)));
        Matte("GFX_BLACKMATTE_PENDULUM", 0, 1);
        Runs(new ep7_room_pendulum_Component { FT_PENDULUM = Narration(960, 930, "FT_PENDULUM") });
    }
}
