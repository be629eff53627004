namespace Lantern;

// The size of the picture, and of the texts in it.
public sealed partial class GameManager
{
    public event GameManagerParamEvent? OnGUIStyleSet;

    /// <summary>The size that world texts have in the font in use.</summary>
    public float GetCurrentFontScale() => GameUI.StartupFontSize * (GameUI.DyslexiaFontEnabled ? GameUI.FontScaleDyslexic : GameUI.FontScaleRegular);

    public float GetCurrentLineSpacing() => GameUI.DyslexiaFontEnabled ? GameUI.FontLineSpacingDyslexic : 1;

    public void InvokeStyleSet() => OnGUIStyleSet?.Invoke(new OnGUIParams(GetCurrentFontScale(), GetCurrentLineSpacing()));

    /// <summary>How texts in the world are set.</summary>
    public readonly record struct OnGUIParams(float FontSize, float LineSpacing);
}
