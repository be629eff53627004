namespace Lantern.Graphs;

/// <summary>The child's drawing fills the view: only its places can be touched, and he cannot walk.</summary>
public abstract class KidDrawingGraph : Graph
{
    protected void OpenDrawing()
    {
        ShowInventory(false);
        DisableObjects("DOOR_ROCKSHILL_LAKESHORE", "DOOR_ROCKSHILL_HOLEHILL", "INT_DECO_PICTURE_GROUND");
        DisableObjects("ACT_ARTISTKID", "CMB_ARTISTKID", "ACT_ACTORKID");
        DisableAllChildren("HILL_SIGHTS");
        HoldUp("KID_DRAWING");
        _ = HideBoyBehindIt();
        EnableAllChildren("PICTUREPOINTS");
        AbortMovement();
        LetWalk(false);
        FlagBoolSet("ACTIVATE_PICTURE", false);
    }

    protected void CloseDrawing()
    {
        ShowInventory(true);
        DisableAllChildren("PICTUREPOINTS");
        _ = PutAway("KID_DRAWING");
        EnableObjects("DOOR_ROCKSHILL_LAKESHORE", "DOOR_ROCKSHILL_HOLEHILL", "INT_DECO_PICTURE_GROUND");
        EnableObjects("ACT_ARTISTKID", "CMB_ARTISTKID", "ACT_ACTORKID", "GFX_ARTISTKID2");
        EnableAllChildren("HILL_SIGHTS");
        LetWalk(true);
    }

    async Chain HideBoyBehindIt()
    {
        await Delay(PutAwaySeconds);
        DisableObject("GFX_ARTISTKID2");
    }

    static void LetWalk(bool may)
    {
        ToggleComponent<CharacterMovement>(Player, may);
        ToggleComponent<PathAgent>(Player, may);
    }
}
