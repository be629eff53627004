using System.Numerics;

namespace Lantern;

// A candle burns while something is being written.
sealed partial class GameUI
{
    void AddSavingIcon()
    {
        var saving = canvas.Add("Saving", 40, 150, 90, 110).On(UiLayers.Saving).Group();
        saving.Get<CanvasGroup>().Alpha = 0;
        saving.Add("candle").Picture(PanelBackgrounds.Candle, margin: 40);
        saving.Add("flame", 75, 148, 20, 46).Picture(PanelBackgrounds.Flame, margin: 4).OnFoot();
        saving.With(new SavingIconLogic()).With(new RecordNotice()).With(new Animator { Controller = Burning() });
    }

    static AnimatorController Burning()
    {
        var flame = Track
            .Vectors<SceneObject>(
                (flame, size) => flame.LocalScale = size,
                Flicker(0, 1),
                Flicker(.2f, .86f),
                Flicker(.45f, 1.1f),
                Flicker(.7f, .92f),
                Flicker(1, 1)
            )
            .On("flame");
        return new AnimatorController()
            .Add("Hidden", new AnimationClip("hidden", 1) { Tracks = [Light((0, 0))] })
            .Add(
                "LoadingIdle",
                new AnimationClip("burns", 1) { Tracks = [Light((0, 1)), flame], Events = [new(1, nameof(SavingIconLogic.IdleAnimationFinished))] }
            )
            .Add(
                "Closing",
                new AnimationClip("goes out", .4f) { Tracks = [Light((0, 1), (.4f, 0))], Events = [new(.4f, nameof(SavingIconLogic.EndAnimationFinished))] }
            )
            .Add(new Transition("Hidden", "LoadingIdle") { When = icon => icon.GetBool("Saving") })
            .Add(new Transition("LoadingIdle", "Closing") { When = icon => icon.GetBool("SavingFinished") })
            .Add(new Transition("Closing", "Hidden") { When = icon => !icon.GetBool("Saving") });

        static Track Light(params (float, float)[] keys) => Track.Numbers<CanvasGroup>((group, alpha) => group.Alpha = alpha, keys);
        static (float, Vector3) Flicker(float at, float height) => (at, new(2 - height, height, 1));
    }
}
