namespace Lantern.Sound;

// A loop: what lasts is mixed into one round. The rest is kept apart, so that it comes at another time in each and sounds otherwise.
public sealed partial class Effect
{
    /// <summary>How far from the middle a visitor stands.</summary>
    const float Aside = .25f;

    Clip MakeLoop()
    {
        var bed = MakeBed();
        var clip = bed == null ? Clip.Silence(Id, every) : Clip.Light(Id, Finish(bed)) with { Lead = strands[0].Recipe.Wide ? bed.FindLead() : 0 };
        EffectLayer[] others = [.. strands.Where(strand => !Lasts(strand))];
        return clip with { Visitors = every > 0 ? [MakeVisitor(others, clip)] : [.. others.Select(strand => MakeVisitor([strand], clip))] };
    }

    /// <summary>The first strand says how long the round is, unless there are pauses in it.</summary>
    bool Lasts(EffectLayer strand) => strand.IsBed || (strand == strands[0] && every == 0);

    Wave? MakeBed()
    {
        Wave? bed = null;
        foreach (var strand in strands.Where(Lasts))
        {
            float? round = strand.IsBed ? bed?.Seconds ?? (every > 0 ? every : strand.Length) : null;
            var wave = strand.Make(ChanceOf(strand, 0), round);
            bed ??= Wave.Of(new float[wave.Length]);
            bed.AddRound(Place(strand, wave), 0);
        }
        return bed;
    }

    /// <summary>A clock, a heart or a breath returns when it has run out; anything else comes once in a round.</summary>
    Visitor MakeVisitor(EffectLayer[] parts, Clip clip)
    {
        var first = parts[0];
        if (first.Recipe.Steady && every == 0)
        {
            var beats = first.Make(ChanceOf(first, 0), null);
            return new(beats.Length, Clip.Light(Id, Finish(Place(first, beats))));
        }
        // one channel has no room for places between the ears
        float side = strands.IndexOf(first) % 2 == 0 ? Aside : -Aside;
        var place = clip.Lead > 0 ? StereoGain.At(side) : StereoGain.Both;
        return new(clip.Body, MakeTakes(parts)) { First = (int)(first.At * Wave.Rate), Place = place };
    }

    /// <summary>Two of a long sound, three of a short one.</summary>
    Clip[] MakeTakes(EffectLayer[] parts)
    {
        const float Long = 2;
        var first = MakeOnce(parts, 0);
        var others = Enumerable.Range(1, first.Seconds > Long ? 1 : 2).Select(take => MakeOnce(parts, take));
        return [.. others.Prepend(first).Select(take => Clip.Light(Id, take))];
    }
}
