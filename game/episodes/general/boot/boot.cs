namespace Lantern.Rooms;

/// <summary>The first scene: a name in the dark. The game starts up behind it.</summary>
partial class boot
{
    const float Seconds = 3.2f;

    Control? canvas;

    public override IEnumerable<SceneObject> Objects => [canvas!, .. base.Objects];

    protected override bool IsMenu => true;

    protected override void Build()
    {
        canvas = new Control("Canvas", SkiaSharp.SKRect.Create(View.Width, View.Height)).On(Heights.RoomTexts);
        canvas.Add("dark").Fill(Color.Black);
        var title = canvas.Add("title", 360, 420, 1200, 160).Text(size: 110, text: "Lantern House");
        title.Get<Label>().Alpha = 0;
        canvas.Add("flourish", 710, 590, 500, 40).Picture(Looks.Flourish);
        var notice = canvas.Add("notice", 260, 900, 1400, 80).Text(colour: Inks.Dim);
        notice.With(
            new SavingIconExplanationTextLocalizator
            {
                EnglishExplanationText = "While a candle burns up here, the game is writing things down.",
                SpanishExplanationText = "Mientras arde una vela aquí arriba, el juego toma notas.",
                ItalianExplanationText = "Finché quassù arde una candela, il gioco prende appunti.",
                FrenchExplanationText = "Tant qu'une bougie brûle là-haut, le jeu prend des notes.",
                GermanExplanationText = "Solange hier oben eine Kerze brennt, schreibt das Spiel etwas auf.",
                PolishExplanationText = "Dopóki pali się tu świeca, gra coś zapisuje.",
            }
        );
        canvas.With(new SplashScreenAnimationLogic()).With(new Animator { Controller = new AnimatorController().Add("splash", Splash()) });
    }

    static AnimationClip Splash() =>
        new("splash", Seconds)
        {
            Tracks = [Track.Numbers<Label>((title, alpha) => title.Alpha = alpha, (0, 0), (.7f, 1), (Seconds - .7f, 1), (Seconds, 0)).On("title")],
            Events =
            [
                new(.5f, nameof(SplashScreenAnimationLogic.ShowSavingIcon)),
                new(1.6f, nameof(SplashScreenAnimationLogic.HideSavingIcon)),
                new(Seconds, nameof(SplashScreenAnimationLogic.LoadNextScene)),
            ],
        };
}
