namespace Lantern;

// A candle burns while something is being written.
sealed partial class GameUI
{
    void AddSavingIcon()
    {
        var saving = canvas.Add("Saving", 40, 36, 90, 110).On(Heights.Saving).Group();
        saving.Get<CanvasGroup>().Alpha = 0;
        saving.Add("candle").Picture(Looks.Candle, margin: 40);
        saving.With(new SavingIconLogic());
    }
}
