namespace Lantern.Platform;

// Two runs on one folder would each write over what the other has earned.
public sealed partial class UserFiles
{
    const string Lock = "lock";

    /// <summary>A run that is just closing still has its last texts to write.</summary>
    const int ClaimAttempts = 25;

    /// <summary>The system lets go of it when the process ends, however it ends.</summary>
    FileStream? claim;

    /// <summary>False while another run has the folder. One that can't be written to needs no claim: nothing can be lost there.</summary>
    public bool Claim()
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                Directory.CreateDirectory(Folder!);
                claim = Hold(PathOf(Lock));
                return true;
            }
            catch (IOException exception) when (IsHeld(exception))
            {
                if (attempt == ClaimAttempts)
                    return false;
                Thread.Sleep(OpenPause);
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                return true;
            }
        }
    }

    /// <summary>On Linux a message box is a copy of the process, which shares its files and can outlive it: there the lock is one that no copy takes along.</summary>
    static FileStream Hold(string path)
    {
        if (!OperatingSystem.IsLinux())
            return new(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        var file = new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.ReadWrite);
        try
        {
            file.Lock(0, 1);
            return file;
        }
        catch
        {
            file.Dispose();
            throw;
        }
    }

    /// <summary>What Linux, macOS and Windows answer when somebody else has the file.</summary>
    static bool IsHeld(IOException exception) => exception.HResult is 11 or 35 or unchecked((int)0x80070020);
}
