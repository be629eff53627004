/*
 * Builds the touch hint of the interface: a card with two fingers and a line of text, at first
 * transparent. Several MobileHint behaviours sit on the same object, each watching its own rooms,
 * and they share its one Animator. They set the triggers "FadeIn" and "FadeOut", and the state
 * machine made by Hinting turns these into fades and a looping press.
 */
using System.Numerics;
using SkiaSharp;

namespace Lantern;

// Two fingers come down on the screen, again and again: nothing else tells that they reveal what can be used.
sealed partial class GameUI
{
    const float HintFadeSeconds = .5f;

    void AddTouchHint()
    {
        var hint = canvas.Add("TouchHint", 380, 26, 1160, 200).On(UiLayers.PauseButton).Group();
        hint.Get<CanvasGroup>().Alpha = 0;
        hint.Add("card").Picture(DocumentPapers.Card, DocumentPapers.Margin);
        // The name is also the address of the pressing track in Hinting; change both together.
        hint.Add("fingers", 418, 52, 150, 150).Picture(DrawTwoFingers);
        hint.Add("text", 580, 54, 920, 148).Text(TextAnchor.MiddleLeft, colour: UiColors.Ink).With(new LocalizableText { StringId = "HINT_TWO_FINGERS" });
        hint.With(new Animator { Controller = Hinting() });
        hint.With(HintIn("ep1_atticIntro", "ep1_frontDoor"));
        // whoever begins with a later episode has not seen it there
        hint.With(HintIn("ep2_monsignorIntro", "ep3_awakeningCoffin"));
        hint.With(HintIn("ep4_forest", "ep5_coldOpen"));
        hint.With(HintIn("ep6_coldOpen", "ep7_coldOpen"));
        hint.With(HintIn("ep8_coldOpen2", ""));
    }

    /// <summary>
    /// The fade in is triggered 1.5 seconds after its conditions are met, the fade out .2 seconds
    /// after.
    /// </summary>
    static MobileHint HintIn(string room, string other) =>
        new()
        {
            room1 = room,
            room2 = other,
            creationDelay = 1.5f,
            destructionDelay = .2f,
        };

    static void DrawTwoFingers(SKCanvas canvas, SKSize size)
    {
        using var picture = CursorRenderer.Make(Cursors.TwoFingers(), 300, 3.8f, lit: false);
        canvas.DrawImage(picture, SKRect.Create(size), new SKSamplingOptions(SKFilterMode.Linear));
    }

    /// <summary>Told to go before it has come, it does neither: the triggers wait for each other.</summary>
    static AnimatorController Hinting()
    {
        // One press in two seconds: the fingers shrink to .86 by .4, stay so until 1, are back at
        // full size by 1.4 and rest until 2. First and last size agree, so the loop has no jump.
        var press = Track.Vectors<SceneObject>((hand, size) => hand.LocalScale = size, Lift(0, 1), Lift(.4f, .86f), Lift(1, .86f), Lift(1.4f, 1), Lift(2, 1));
        // The delays can turn the order round: asked to come at 0 and to go at .5, the hint gets
        // "FadeOut" at .7 and "FadeIn" only at 1.5. The way from "Coming" back to "Hidden" is
        // there for that case.
        return new AnimatorController()
            .Add("Hidden", new AnimationClip("hidden", 1) { Tracks = [Light((0, 0))] })
            .Add("Coming", new AnimationClip("comes", HintFadeSeconds) { Tracks = [Light((0, 0), (HintFadeSeconds, 1))] })
            .Add("Shown", new AnimationClip("presses", 2) { Loops = true, Tracks = [Light((0, 1)), press.On("fingers")] })
            .Add("Going", new AnimationClip("goes", HintFadeSeconds) { Tracks = [Light((0, 1), (HintFadeSeconds, 0))] })
            .Add(new Transition("Hidden", "Coming") { Trigger = "FadeIn" })
            .Add(new Transition("Coming", "Hidden") { Trigger = "FadeOut" })
            .Add(new Transition("Coming", "Shown") { After = 1 })
            .Add(new Transition("Shown", "Going") { Trigger = "FadeOut" })
            .Add(new Transition("Going", "Hidden") { After = 1 });

        static Track Light(params (float, float)[] keys) => Track.Numbers<CanvasGroup>((group, alpha) => group.Alpha = alpha, keys);
        static (float, Vector3) Lift(float at, float size) => (at, new(size, size, 1));
    }
}
