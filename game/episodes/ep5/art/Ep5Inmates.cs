/*
 * Holds the asylum's people as fixed Figure descriptions, which are drawn elsewhere with a pose,
 * as Ep5Keepsakes does with Ilse. Some are variants made by copying another with "with", so a
 * change to Recruit or Watcher also reaches those copied from it, save where they set the value
 * anew. Static fields are set in the order they are written, so a base figure must stay above its
 * variants.
 */
namespace Lantern.Art;

/// <summary>Who lives or works in the asylum.</summary>
public static class Ep5Inmates
{
    public static readonly Figure Kid = new()
    {
        Height = 250,
        Head = 1.1f,
        Girth = .8f,
        Skirt = 30,
        Hat = Hat.Cap,
        Marks = Marks.Scarf,
        Nose = .6f,
        Features = new(Noses.Snub, Jaw.Round, Eyes.Wide, Lips.Grin),
    };
    public static readonly Figure HallGuard = new()
    {
        Height = 385,
        Girth = 1.35f,
        Belly = 30,
        Skirt = 50,
        Hat = Hat.Kepi,
        Marks = Marks.Moustache | Marks.Buttons,
        Features = new(Noses.Bulb, Jaw.Jowls, Eyes.Beady, Lips.Level),
    };
    public static readonly Figure Guardian = new()
    {
        Height = 440,
        Girth = 1.4f,
        Head = .86f,
        Skirt = 90,
        Hair = Hair.Bald,
        Marks = Marks.Apron,
        Brow = .6f,
        Features = new(Noses.Snub, Jaw.Square, Eyes.Narrow, Lips.Grim),
    };
    /// <summary>
    /// Veteran and Officer are copied from him, and get his girth and cap. Behind is the method
    /// Rifle itself and not a finished picture.
    /// </summary>
    public static readonly Figure Recruit = new()
    {
        Height = 390,
        Girth = .92f,
        Skirt = 120,
        Hat = Hat.Kepi,
        Marks = Marks.Buttons | Marks.Sash,
        Features = new(Noses.Hooked, Jaw.Jutting, Eyes.Hollow, Lips.Level),
        Behind = Ep5Front.Rifle,
    };
    /// <summary>
    /// Marks replaces the whole set and adds nothing to it, so the recruit's buttons and sash are
    /// gone. Behind has to be null, or he would carry the rifle too.
    /// </summary>
    public static readonly Figure Veteran = Recruit with { Stoop = 12, Skirt = 36, Behind = null, Marks = Marks.Beard | Marks.Epaulettes };
    /// <summary>
    /// His Skirt stays at the recruit's 120, and his Stoop is negative, the opposite of the
    /// veteran's 12.
    /// </summary>
    public static readonly Figure Officer = Recruit with
    {
        Height = 430,
        Stoop = -6,
        Behind = null,
        Features = new(Noses.Needle, Jaw.Square, Eyes.Shut, Lips.Grim),
        Marks = Marks.Cape | Marks.Moustache | Marks.Epaulettes,
    };
    public static readonly Figure Painter = new()
    {
        Height = 370,
        Girth = .8f,
        Skirt = 50,
        Neck = 16,
        Hair = Hair.Wild,
        Nose = 1.5f,
        Marks = Marks.Scarf | Marks.Moustache,
        Features = new(Noses.Needle, Jaw.Weak, Eyes.Hollow, Lips.Smirk, Wrinkled: true),
    };
    public static readonly Figure Collector = new()
    {
        Height = 320,
        Head = 1.2f,
        Stoop = 30,
        Skirt = 60,
        Hair = Hair.Bald,
        Marks = Marks.Glasses,
        Features = new(Noses.Bulb, Jaw.Round, Eyes.Beady, Lips.Grin),
    };
    public static readonly Figure Watcher = new()
    {
        Height = 410,
        Girth = .75f,
        Skirt = 44,
        Neck = 20,
        Hair = Hair.Short,
        Marks = Marks.Collar,
        Features = new(Noses.Hooked, Jaw.Fine, Eyes.Wide, Lips.Grin),
    };
    /// <summary>
    /// The inner "with" copies the features and changes the eyes alone; Watcher keeps his wide
    /// ones.
    /// </summary>
    public static readonly Figure WinkingWatcher = Watcher with { Features = Watcher.Features with { Eyes = Eyes.Winking } };
    /// <summary>
    /// The photograph sets her hands and hangs the pendant on her at fixed places, so look at it
    /// again after changing her build.
    /// </summary>
    public static readonly Figure Ilse = new()
    {
        Height = 380,
        Girth = .86f,
        Head = 1.15f,
        Skirt = 160,
        Flare = 44,
        Belly = -8,
        Neck = 8,
        Nose = .6f,
        Hair = Hair.Plaits,
        Hat = new(UsherettesCap),
        Features = new(Noses.Snub, Jaw.Fine, Eyes.Lashes, Lips.Red),
    };

    /// <summary>
    /// It sits aslant: its lower edge falls from 34 at the left to 26 at the right, and the bright
    /// band follows.
    /// </summary>
    static Cut UsherettesCap() => new Cut().Accent.Shape("-16,34 -10,58 26,48 22,26").Flame.Line(3, "-14,41 23,32");
}
