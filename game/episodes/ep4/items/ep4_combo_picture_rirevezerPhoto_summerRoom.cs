namespace Lantern.Graphs;

/// <summary>He shows Rirevezer the photograph. The talk's last event ends the cutscene.</summary>
public sealed class ep4_combo_picture_rirevezerPhoto_summerRoom : Graph
{
    public ep4_combo_picture_rirevezerPhoto_summerRoom() => OnCombine("ACT_RIREVEZER_PHOTO", Show);

    async Chain Show()
    {
        CutsceneStart();
        await PlayCharacterCustomAnimation("", "GivesPicture");
        SendCustomEvent("RIREVEZER_TAKES_PICTURE", toAll: true);
        _ = PlayDialog("ep4_summerRoom_cmbPicture");
    }
}
