namespace Lantern;

/// <summary>What the animation of the first scene asks for while it runs.</summary>
public sealed class SplashScreenAnimationLogic : Behaviour
{
    public string NextScene { get; set; } = "transitory";

    public void LoadNextScene() => World.Current.LoadScene(NextScene);

    public void ShowSavingIcon() => World.Current.Find<SavingIconLogic>()?.SavingStarted();

    public void HideSavingIcon()
    {
        if (World.Current.Find<SavingIconLogic>() is { } icon)
            icon.SavingFinished = true;
    }
}
