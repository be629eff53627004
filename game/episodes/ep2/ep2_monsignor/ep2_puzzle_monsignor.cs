namespace Lantern.Graphs;

/// <summary>
/// The old monsignor's round. He shuffles between three places and at each, by chance, listens, rests, prays or mutters.
/// Only while he listens is the area live that notices a step: whoever moves while he speaks is safe.
/// </summary>
public sealed class ep2_puzzle_monsignor : Graph
{
    const string Monsignor = "Monsignorold";

    SceneObject? shrine;
    SceneObject? words;

    public async Chain In(SceneObject wp_pray, SceneObject wp_1, SceneObject wp_2)
    {
        (shrine, words) = (wp_pray, FindObject("FT_MONSIGNOR"));
        while (words != null && FlagBoolCheck("MONSIGNOR_PUZZLE_CONTINUES"))
        {
            var station = RandomFrom(wp_pray, wp_2, wp_1);
            await MoveCharacter(Monsignor, station);
            // a catch stops his walk, and must not set off what he was walking to
            if (FlagBoolCheck("MONSIGNOR_PUZZLE_CONTINUES"))
                await PassTime(station);
        }
    }

    Chain PassTime(SceneObject station) =>
        RandomInt(1, 4) switch
        {
            1 => Watch(),
            2 => Delay(1),
            3 => Pray(station),
            _ => Mutter(),
        };

    async Chain Watch()
    {
        _ = PlayCharacterAnimation(Monsignor, Idle, Orientation.NormalRight);
        _ = PlayCharacterCustomAnimation(Monsignor, "Monsignorold-listening");
        EnableObject("trigger_got_caught");
        await Delay(3);
        if (FlagBoolCheck("MONSIGNOR_CORRIDOR_HINT"))
            await Chain.Never;
        DisableObject("trigger_got_caught");
        _ = PlayCharacterAnimation(Monsignor, Idle, Orientation.NormalLeft);
    }

    async Chain Pray(SceneObject from)
    {
        if (from != shrine)
            await Delay(1);
        await GoOnUnlessCaught();
        await MoveCharacter(Monsignor, shrine);
        await GoOnUnlessCaught();
        _ = PlayCharacterAnimation(Monsignor, Idle, Orientation.NormalLeft);
        _ = PlayCharacterCustomAnimation(Monsignor, "Monsignorold-praying-left");
        await ShowFloatingText(words, "OLD_VERARE_PRAY_" + RandomInt(1, 5), 3);
    }

    Chain Mutter()
    {
        var number = RandomInt(1, 3);
        var said = ShowFloatingText(words, "OLD_VERARE_BABBLE_" + number, 2);
        if (number == 3)
            PlaySound("FX_CHR_MONSIGNOR_COUGH");
        return said;
    }

    static Chain GoOnUnlessCaught() => FlagBoolCheck("MONSIGNOR_PUZZLE_CONTINUES") ? Chain.Done : Chain.Never;
}
