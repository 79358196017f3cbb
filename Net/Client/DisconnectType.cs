namespace Net;

/// <summary>How a line has ended.</summary>
public enum DisconnectType
{
    /// <summary>The server has said goodbye: nobody is to call again by himself.</summary>
    ServerClose,

    /// <summary>The line has broken, or the server had to go.</summary>
    Exception,
}
