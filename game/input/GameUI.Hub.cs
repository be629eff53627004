namespace Lantern;

// The hub of all input belongs to the same scene: the game controller has to know every frame through which it steps.
sealed partial class GameUI
{
    SceneObject MakeHub()
    {
        var hub = new SceneObject("Controller");
        var touch = new TouchInputController { TapGesture = hub.Add<TapGesture>(), DragGesture = hub.Add<DragGesture>() };
        hub.Add(touch);
        hub.Add(
            new Controller
            {
                touchInput = touch,
                mouseInput = hub.Add<MouseInputController>(),
                gamepadInput = MakeGamepad(hub),
                mobileCursor = hub.Add<MobileCursorBehavior>(),
                mobile = root.PauseFrame.mobile!.Get<FrameMobile>()!,
                OptionsCanvasGroup = GroupOf(root.OptionsFrame),
            }
        );
        hub.Add<IconRevealer>();
        hub.Add<Advice>();
        hub.Add<UICursorManager>();
        hub.Add<MobileConfiguration>();
        return hub;
    }

    GamepadInputController MakeGamepad(SceneObject hub)
    {
        var (dialog, options, popup) = (root.DialogFrame, root.OptionsFrame, root.PopupFrame);
        var gamepad = new SceneObject("GamepadInputController");
        gamepad.SetParent(hub);
        return gamepad.Add(
            new GamepadInputController
            {
                // across the screen in a second and a half
                FastMoveSpeed = 22,
                InventoryCanvasGroup = GroupOf(root.InventoryFrame),
                DialogCanvasGroup = GroupOf(dialog),
                DialogOptionsCanvasGroup = dialog.Options,
                OptionsCanvasGroup = GroupOf(options),
                FrameMappingCanvasGroup = GroupOf(options.MappingFrame),
                FrameLanguageCanvasGroup = GroupOf(options.LanguagesFrame),
                FramePopupCanvasGroup = GroupOf(popup),
                FramePopupMiddleButton = popup.BtMiddle,
                MappingOption = options.MappingCaption.Object.GetAbove<CanvasGroup>()!,
                FrameMapping = options.MappingFrame,
                items = [.. root.InventoryFrame.Items.Select(slot => slot.Object)],
                dialogOptions = [dialog.Option1.Object, dialog.Option2.Object, dialog.Option3.Object, dialog.Option4.Object],
                Raycaster = canvas.Get<Canvas>(),
            }
        );
    }

    static CanvasGroup GroupOf(UIFrame frame) => frame.Get<CanvasGroup>()!;
}
