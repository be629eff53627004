using static Lantern.GameManager;

namespace Lantern;

/// <summary>Sets a text in the face that the player has chosen.</summary>
public sealed class FontSwitcher : Behaviour
{
    Label? text;

    /// <summary>Of the size that texts over the room have.</summary>
    public float fontScale { get; set; } = 1;
    public float DyslexicLineSpacing { get; set; } = 1;
    public float LineSpacing { get; set; } = 1;

    /// <summary>In place of the usual face; the one for readers with dyslexia still comes first.</summary>
    public Font? OwnFont { get; set; }

    protected override void OnCreate()
    {
        Instance.OnGUIStyleSet += gameManager_OnStyleSet;
        text = Get<Label>();
    }

    protected override void OnDestroy() => Instance.OnGUIStyleSet -= gameManager_OnStyleSet;

    void gameManager_OnStyleSet(object? style)
    {
        if (text == null || style is not OnGUIParams { FontSize: var size } || Instance.GameUI.CurrentSkin is not { } skin)
            return;
        text.Font = Instance.GameUI.DyslexiaFontEnabled ? skin.Font : OwnFont ?? skin.Font;
        text.Size = (int)(size * fontScale);
        text.LineSpacing = Instance.GameUI.DyslexiaFontEnabled ? DyslexicLineSpacing : LineSpacing;
    }
}
