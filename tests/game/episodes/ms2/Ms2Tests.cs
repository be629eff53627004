/*
 * Follows the silent film of MS2, which needs no taps: one test watches its eight captions in
 * turn, and the walkthrough only waits for "ms2_startoptions".
 */
namespace Lantern.Tests;

public sealed class Ms2Tests() : ExtraTests("MS2")
{
    [Fact]
    public void Each_caption_comes_and_goes_and_the_grain_clears_after_the_third()
    {
        using var player = Begin(new(Device.Mouse));
        player.ReadUntil(() => GameManager.Instance.Audio?.CurrentSongName == "ZUDUZEV_SONG", "the film");
        for (var number = 1; number <= 8; number++)
        {
            var caption = Eyes.Find($"SILENT_FILM_{number}").Get<FloatingText>()!;
            player.Watch(() => caption.Visible, "the caption");
            player.Rest(3);
            Assert.True(caption.Visible);
            // Captions 1 to 3 expect the grain and 4 to 8 expect it gone, so number 3 compares
            // with true and number 4 with false.
            Assert.Equal(number <= 3, player.Shows("Noise"));
            player.Watch(() => !caption.Visible, "its end");
        }
    }

    protected override Walkthrough WalkthroughOf(Robot player) => new Watching(player);

    sealed class Watching(Robot player) : Walkthrough(player)
    {
        public override void Play() => AwaitScene("ms2_startoptions");
    }
}
