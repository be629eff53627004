/*
 * Shows the title and a notice about saving while the game starts up. Build makes the canvas and
 * gives it the splash clip, whose events drive SplashScreenAnimationLogic and at the end load the
 * next scene. Overture runs beside it and sees to the sound.
 */
namespace Lantern.Rooms;

/// <summary>The first scene: a match is struck, and lights a name in the dark. The game starts up behind it.</summary>
public sealed class boot : RoomScene
{
    const float Seconds = 4;

    /// <summary>
    /// Null until Build has run, so Objects may be read only after that.
    /// </summary>
    ControlBuilder? canvas;

    public override IEnumerable<SceneObject> Objects => [canvas!, .. base.Objects];

    protected override bool IsMenu => true;

    protected override void Build()
    {
        canvas = new ControlBuilder("Canvas", SkiaSharp.SKRect.Create(View.Width, View.Height)).On(UiLayers.RoomTexts);
        canvas.Add("dark").Fill(Color.Black);
        var splash = canvas.Add("splash").Group();
        // Starts unseen; the clip's track finds this group by the name "splash" and brings it up.
        splash.Get<CanvasGroup>().Alpha = 0;
        Logo.AddTo(splash, "title", 456, 340, 1.4f);
        var notice = splash.Add("notice", 150, 62, 1600, 80).Text(TextAnchor.MiddleLeft, 40, UiColors.Dim);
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
        Runs(new Overture());
    }

    /// <summary>
    /// The title rises until .7 s, holds until 3.3 s and is gone at 4 s, just when the next scene
    /// is loaded. The icon shows from .5 to 2.2 s, while the notice about it can be read.
    /// </summary>
    static AnimationClip Splash() =>
        new("splash", Seconds)
        {
            Tracks = [Track.Numbers<CanvasGroup>((all, alpha) => all.Alpha = alpha, (0, 0), (.7f, 1), (Seconds - .7f, 1), (Seconds, 0)).On("splash")],
            Events =
            [
                new(.5f, nameof(SplashScreenAnimationLogic.ShowSavingIcon)),
                new(2.2f, nameof(SplashScreenAnimationLogic.HideSavingIcon)),
                new(Seconds, nameof(SplashScreenAnimationLogic.LoadNextScene)),
            ],
        };
}
