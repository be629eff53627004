namespace Lantern.Rooms;

/// <summary>The hypnotist's pendulum swings over an empty chair, in rings of light. A long hand creeps in from the dark.</summary>
public sealed class ep7_pendulum : NarratedRoom
{
    protected override void Build()
    {
        (Mood, Glare, Haze) = (Moods.Claret, .2f, 0);
        Backlight(760, 470, 900, .3f);
        for (var ring = 0; ring < 9; ring++)
            Paste(900 - ring * 18, 470, new Cut().Oval(0, 0, 900 * MathF.Pow(.82f, ring)), .3f + ring * .08f);
        Murk(860, 470, 1250, .8f);
        Paste(400, 812, Armchair(), .04f, 1.2f);
        DarkBelow(810, .03f);
        var pendulum = Paste(780, 0, Ep7Playhouse.Bob(364), .03f);
        Always(3, pendulum.Cue.Turns(time => 17 * MathF.Sin(time * MathF.Tau / 3)));
        var hand = Paste(1200, 500, Ep7Playhouse.Hand(), .02f);
        AtFirst(24, hand.Cue.Goes((0, 2200, 600), (8, 1860, 540), (24, 1520, 490)).Turns(time => 2 * MathF.Sin(time)));
        Matte("GFX_BLACKMATTE_PENDULUM", 0, 1);
        Runs(new ep7_room_pendulum_Component { FT_PENDULUM = Narration(960, 930, "FT_PENDULUM") });
    }
}
